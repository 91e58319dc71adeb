/*
 * Checks rules of the editor that must hold for any series of edits, with random edits run against
 * a sandbox host. Each edit is a few plain numbers, which `targetOf` and `choiceFor` turn into a
 * real item and choice, and `apply` passes them to the editor. The tests then compare totals,
 * changes and records before and after a save, a refusal, an undo, another order or a room swap.
 * The store is shared, so each run first opens a version or resets the selection, except where a
 * test works on drafts alone.
 */
import { askedItem } from '@sandbox/service/solution/designs/solutions';
import { asked, startHost } from '@sandbox/testing';
import fc from 'fast-check';
import { expect, test, vi } from 'vitest';
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { ask } from '@/services';
import { select, store } from '../store';
import './models';
import { DraftService } from './api/DraftService';
import { solutionCalls } from './api/solutionCalls';
import { choiceFor, pick } from './choices.testing';
import { DraftError } from './DecorateConst';
import {
  editing,
  editor,
  editorPage,
  itemsIn,
  openEditor,
  owned,
  richVersion,
  saveVersion,
  shown,
} from './decorate.testing';
import { addItem } from './draft/edits';
import { foldSelection } from './draft/fold';
import { basePrice, draftTotal } from './draft/prices';
import { chooseRoom, defaultRoomChoices, designInForce } from './draft/roomChoices';
import { filterDraftToSelectionDetail } from './draft/selectionDetail';
import {
  countRecords,
  emptyMaps,
  mapNames,
  mapTextsOf,
  pickMaps,
  putRecord,
  selectionMapsOf,
} from './draft/selectionMaps';
import { changedItemsOf, spaceKey, spacesOf } from './draft/spaces';
import { storedDraft } from './draft/storedDraft';
import { changePrice, rulesOf } from './kinds/itemKinds';
import { MapJsonHelper } from './MapJsonHelper';
import type { DraftContent, Item, SelectionMap } from './types';

// The choices come from the service's own catalogue. Its seeded part needs no world, and a world needs Node.
vi.mock('@sandbox/service/World', () => ({ worldPart: () => () => [] }));

/**
 * Used both to read the requests that the host got and to make it refuse one.
 */
const SAVE = '/solutionVersion/addSolutionVersion';
/**
 * The numbers are positions and not ids, so any drawn value can lead to an item. 'choose' is
 * listed twice to come up in about half of the edits.
 */
const edit = fc.record({
  kind: fc.nat(),
  item: fc.nat(),
  action: fc.constantFrom('choose', 'choose', 'remove', 'reset'),
  // 0 is often the default again.
  picks: fc.array(fc.oneof(fc.constant(0), fc.nat(500)), { minLength: 3, maxLength: 3 }),
});
type Edit = typeof edit extends fc.Arbitrary<infer Value> ? Value : never;
const edits = fc.array(edit, { minLength: 1, maxLength: 16, size: 'max' });
/**
 * The first version opens without changes and `richVersion` with some, which the test of taking
 * changes back relies on.
 */
const startVersion = fc.constantFrom('7300000000000003042', richVersion);

/** Picks the sort of item first, so the rare ones are edited as often as furniture. */
function targetOf({ kind, item }: Edit) {
  // Joined into a string, so that the Set below compares the traits by value.
  const sortOf = (each: Item) =>
    String([each.productItemType, each.isStandardItem, each.contain, !!each.floorPavePasteDto]);
  const all = itemsIn();
  // With forty pieces of furniture and one paved floor, a direct pick would reach the floor once
  // in 41 times. Picking among the two sorts first reaches it every second time.
  const sort = pick([...new Set(all.map((each) => sortOf(each.item)))], kind);
  return pick(
    all.filter((each) => sortOf(each.item) === sort),
    item,
  );
}

function apply(change: Edit): void {
  const target = targetOf(change);
  const { role } = askedItem(target.item.itemId).item;
  const choice = choiceFor(target.item, change.picks);
  // The order of the branches matters. A reset works for each role, an optional item is added even
  // when the action is 'remove', and a fixed item is given a choice instead of being removed.
  if (change.action === 'reset') editor.resetItem(target);
  else if (role === 'optional') editor.addItem({ ...target, choice });
  else if (role !== 'fixed' && change.action === 'remove') editor.removeItem(target);
  else editor.replaceItem({ ...target, choice });
}

const total = () => select.decorateModel.runningTotal(store.getState());
const isChanged = () => select.decorateModel.hasAjustment(store.getState());
const heldDraft = () => shown().draftData?.draftContent as DraftContent;
/**
 * The held draft with the current edits worked in, as a save would send it.
 */
const folded = () => foldSelection(heldDraft(), editing(), editing().data?.spaceDesignList ?? []);

/**
 * Reduces each change to what must survive a save, so that other fields may differ. An item with
 * status 2 is compared without a choice.
 */
const changesOf = (draft: DraftContent) =>
  spacesOf(draft)
    .flatMap(changedItemsOf)
    .map((item) => ({
      itemId: item.itemId,
      status: item.status,
      choice: item.status === 2 ? null : rulesOf(item).choiceKey(item),
      price: changePrice(item),
    }));

const save = (saver: 'editor' | 'visual') => saveVersion({ saver, draft: folded() });

test('a saved version comes back with the changes and the price that the editor showed, and is signed at it', async () => {
  await startHost({ user: 'owner' });
  const saver = fc.constantFrom('editor' as const, 'visual' as const);
  await fc.assert(
    fc.asyncProperty(startVersion, edits, saver, async (versionId, changes, saver) => {
      await openEditor(versionId);
      changes.forEach(apply);
      // Taken before the save, since saving and opening again replace the state that both are read
      // from.
      const [price, expected] = [total(), changesOf(folded())];
      // The total must already be rounded to cents. A raw 0.1 + 0.2 would fail, as
      // 0.30000000000000004 is not 0.3.
      expect(price).toBe(Number(price.toFixed(2)));

      const solutionVersionId = await save(saver);
      expect(shown().solutionData?.totalPrice).toBe(price);
      await openEditor(solutionVersionId);
      // Three sources must agree after reopening: the price from the service, the editor's running
      // total and the total worked out from the draft.
      expect([shown().solutionData?.totalPrice, total(), draftTotal(heldDraft())]).toEqual([
        price,
        price,
        price,
      ]);
      // The comparison covers the order of the changes too.
      expect(changesOf(heldDraft())).toEqual(expected);
      expect(isChanged()).toBe(false);
      const rows = filterDraftToSelectionDetail({ draftContent: heldDraft(), isSave: true });
      const amounts = rows.flatMap(({ content }) => content.map(({ priceDiff }) => priceDiff));
      // The rows shown to the user must account for the whole difference between the base price
      // and the total.
      expect(sum([basePrice(heldDraft()), ...amounts])).toBe(price);

      const body = {
        orderNum: owned.orderId,
        solutionId: owned.programId,
        solutionVersionId,
        solutionVersionPrice: price,
      };
      const { obj } = await DraftService.queryPreSignInfoForVersion.send(body);
      // The contract amount is compared only where the draft opened without an error.
      if (shown().draftErrorCode === DraftError.none) expect(obj?.contractAmount).toBe(price);

      // The other saver keeps every change too.
      await openEditor(await save(saver === 'editor' ? 'visual' : 'editor'));
      expect(changesOf(heldDraft())).toEqual(expected);
    }),
    { numRuns: 20 },
  );
});

test('taking every change back gives the default price and no record, also in a saved version', async () => {
  await startHost({ user: 'owner' });
  await fc.assert(
    fc.asyncProperty(startVersion, edits, async (versionId, changes) => {
      await openEditor(versionId);
      changes.forEach(apply);
      // Goes over all items and not just the edited ones, because `richVersion` brings changes of
      // its own.
      for (const target of itemsIn()) {
        if (target.item.isStandardItem === 0) editor.resetItem(target);
        else editor.replaceItem(target);
      }
      expect(countRecords(...mapNames.map((name) => editing()[name]))).toBe(0);
      // Compared with the original price and not with `totalPrice`, which for `richVersion`
      // includes the changes it was saved with.
      expect(total()).toBe(shown().solutionData?.originalSolutionTotalSalePrice);
      // The flag tells whether the selection differs from the opened version. Taking back the
      // changes of `richVersion` is therefore itself a change.
      expect(isChanged()).toBe(versionId === richVersion);
      await save('editor');
      // The host serves all runs of this test, so only the last request belongs to this one. A
      // room without changes sends no entry, hence the empty list.
      expect((await asked(SAVE)).at(-1)?.roomList).toEqual([]);
    }),
    { numRuns: 8 },
  );
});

test('a refused save and an undo leave the held draft as it was', async () => {
  const host = await startHost({ user: 'owner' });
  await fc.assert(
    fc.asyncProperty(startVersion, edits, async (versionId, changes) => {
      await openEditor(versionId);
      // A function, so that each call reads the store afresh.
      const state = () => [
        shown().draftData,
        shown().spaceDesignListTotalData,
        shown().solutionVersionId,
        editing().draftCache,
      ];
      // Copied before the edits. Without the copy, an edit that wrote into the held draft would
      // alter both sides of the comparison and go unseen.
      const [before, maps] = deepCopy([state(), mapTextsOf(pickMaps(editing()))] as const);
      changes.forEach(apply);
      const [wasChanged, price] = [isChanged(), total()];

      await host.answers({ path: SAVE, answer: { code: 2, ext: { msg: '不能保存' } } });
      const back = vi.fn();
      await editor.saveSelectionDraft(editorPage(back));
      // After the refusal the page must not go back, and the unsaved edits must still be there
      // with their price.
      expect([isChanged(), total(), back.mock.calls]).toEqual([wasChanged, price, []]);
      expect(state()).toEqual(before);

      editor.resetSelection(editorPage());
      // The undo returns to the maps as they were on opening, which need not be empty.
      expect([mapTextsOf(pickMaps(editing())), isChanged()]).toEqual([maps, false]);
      expect(state()).toEqual(before);
    }),
    { numRuns: 8 },
  );
});

test('the order of edits to different items changes neither the total nor the draft', async () => {
  await startHost({ user: 'owner' });
  await openEditor(richVersion);
  const outcome = (changes: Edit[]) => {
    // Both orders must start from the same selection, as the version is opened only once.
    editor.resetSelection(editorPage());
    changes.forEach(apply);
    return [total(), changesOf(folded())];
  };
  // Two edits to one item do depend on their order, since the later one wins, so each item is
  // drawn at most once. The selector reads the store, which is why the version is opened before
  // this.
  const distinct = fc.uniqueArray(edit, { selector: (each) => targetOf(each).item.itemId, maxLength: 16 });
  fc.assert(
    fc.property(distinct, (changes) => void expect(outcome(changes.toReversed())).toEqual(outcome(changes))),
    { numRuns: 30 },
  );
});

test('after any room swaps there is one entry a room, and only designs in force keep their item changes', async () => {
  await startHost({ user: 'owner' });
  const designsOf = async (solutionId: number) =>
    (await ask(solutionCalls.querySolutionDetail, { solutionId })).spaceDesignList ?? [];
  const [own, ...others] = await Promise.all([3042, 3043, 3044].map(designsOf));
  // The solution's price is set to the sum of its rooms. The expected total below then holds with
  // and without a swap, although `getSolutionSpaceDesignTotalPrice` takes another path for each.
  const solution = { solutionId: 3042, solutionPrice: sum(own.map((space) => space.spaceDesignPrice)) };
  const options = itemsIn(own).filter(({ item }) => item.isStandardItem === 0);
  // Adds each optional item once, so that there are records to lose in a swap.
  const added = options.reduce(
    (maps, { spaceDesignId, item }) => addItem(maps, spaceDesignId, item),
    emptyMaps(),
  );

  // A swap gives a room the design at the same position in one of the solutions. Drawing `own`
  // puts the room's first design back.
  fc.assert(
    fc.property(fc.array(fc.tuple(fc.nat(own.length - 1), fc.constantFrom(own, ...others))), (swaps) => {
      let rooms = defaultRoomChoices(own);
      let draft = storedDraft(solution, rooms, own, mapTextsOf(added));
      for (const [room, designs] of swaps) {
        rooms = chooseRoom(rooms, designs[room], own[room]);
        // Each draft is built from the one before, so records dropped by a swap do not return when
        // the first design does.
        draft = storedDraft(solution, rooms, [...rooms.values()].map(designInForce), draft);
      }
      const inForce = [...rooms.values()].map(designInForce);
      const kept = [...selectionMapsOf(draft).hardAddBagMap];
      expect([...rooms.keys()]).toEqual(own.map(spaceKey));
      // The kept ids must be among those in force, but a design in force need not have records.
      expect(inForce.map(spaceKey)).toEqual(expect.arrayContaining(kept.map(([id]) => id)));
      const amounts = kept.flatMap(([, records]) =>
        [...records.values()].map((record) => changePrice(record, 1)),
      );
      // Without this check the price below would also hold if every record had been lost.
      expect(amounts.length).toBeGreaterThan(0);
      expect(draft.totalPrice).toBe(sum([...inForce.map((space) => space.spaceDesignPrice), ...amounts]));
    }),
    { numRuns: 20 },
  );
});

test('a map comes back from its text with its entries in their order', () => {
  // Turns the maps into lists, because `toEqual` ignores the order of a Map's entries.
  const entries = (map: SelectionMap<string>) => [...map].map(([key, inner]) => [key, [...inner]]);
  // The first number has only six values, so that many records meet in one space. Keys that look
  // like integers matter for the order: a plain object given 7 and then 3 lists 3 first.
  fc.assert(
    fc.property(fc.array(fc.tuple(fc.nat(5), fc.nat(5000), fc.string())), (records) => {
      const map = records.reduce<SelectionMap<string>>((map, record) => putRecord(map, ...record), new Map());
      expect(entries(MapJsonHelper.jsonToMap2(MapJsonHelper.mapToJson2(map)))).toEqual(entries(map));
    }),
  );
});
