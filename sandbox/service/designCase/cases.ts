import { layoutText, plans } from '../house/plans';
import { cities } from '../house/regions';
import { styles } from '../solution/styles';

export interface DesignCase {
  dnaId: number;
  title: string;
  summary: string;
  pictures: string[];
  praiseCount: number;
}

/** One delivered home for each community, styles taken in turn. */
export const cases: DesignCase[] = cities
  .flatMap(({ communities }) => communities)
  .filter(({ zones }) => zones[0].plans.length > 0)
  .map(({ buildingName, zones }, index) => {
    const style = styles[index % styles.length];
    const plan = plans[zones[0].plans[0]];
    return {
      dnaId: 8001 + index,
      title: `${buildingName} · ${style.name}`,
      summary: `${plan.area}㎡ ${layoutText(plan.counts)}，${95 + ((index * 17) % 40)}天交付入住`,
      pictures: ['living', 'bedroom', 'kitchen'].map((room) => `picture://room/${style.key}-${room}`),
      praiseCount: 860 - index * 29,
    };
  });
