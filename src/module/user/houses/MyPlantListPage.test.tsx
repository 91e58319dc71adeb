import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import MyPlantListPage from './MyPlantListPage';

test.for([
  ['a whole home', '-801', 'HardProgressPage', 10015015],
  ['furniture alone', '-901', 'SoftProgressPage', 10015025],
] as const)('the progress of %s has its own page', async ([, room, routeName, orderId]) => {
  await startHost({ bundle: 'user', user: 'landlord' });
  await openScreen(MyPlantListPage);
  await page.getByText(room).click();
  const link = `rn://decoration/${routeName}?localFrom=MyPlantListPage&orderId=${orderId}`;
  await eventually(() => expect(told('pushNative')).toEqual([[link]]));
});
