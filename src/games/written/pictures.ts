// The drawings of the written methods: the children who share coins at the ice cream stall, and a farm.
import { pictures as all, drawing, each, pic, shape } from '../../../drawing/kit';
import { ground, rect } from '../../../drawing/shared/grounds';
import { table } from '../../../drawing/shared/places';
import { room } from '../../../drawing/shared/rooms';

/** A lawn from above. */
const fields = rect(0, 0, 960, 540, '#B4E396') + each(8, i => rect(i * 123 + 14, 0, 61.5, 540, '#A6D985'));

const plant = (name: string, size = 44) => drawing(46, 46, pic(name, 0, 0, size));

export const pictures = all({
  corn: plant('ear-of-corn'),
  berries: plant('strawberry'),
  greens: plant('leafy-green'),
  tulips: plant('tulip'),
  seedling: plant('seedling', 30),
  fields: ground(fields),
  'ice-stall': ground(room({ paint: 'mint', stood: ['shaved-ice', 'ice-cream', 'strawberry'] }) + table),
  awning: drawing(
    620,
    36,
    each(20, i => shape(`M${31 * i - 310} -18h31v20a15.5 15.5 0 0 1 -31 0Z`, i % 2 ? '#fff' : '#F4575B')),
  ),
  tractor: drawing(170, 170, pic('tractor', 0, 0, 166)),
  treat: drawing(150, 150, pic('soft-ice-cream', 0, 0, 146)),
});
