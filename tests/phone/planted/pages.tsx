/*
 * Offers small pages that provoke a fault or a difference between the systems. `Planted` picks one
 * from the table `pages` by its `page` prop, so a new page needs an entry there. Pages that keep a
 * state write it out as text, which is how a test reads it. Tests count on the sizes, row numbers
 * and wordings here, so the two have to change together.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  AppState,
  FlatList,
  NativeModules,
  Pressable,
  RefreshControl,
  ScrollView,
  Text,
  TextInput,
  View,
} from 'react-native';

/**
 * Fills the height of the screen. Lists inside get a limit and can scroll, and `bottom` counts
 * from the lower end of the page.
 */
const fill = { flex: 1 };

/** The field gets its text one commit after it was typed. */
function LateField() {
  const [typed, setTyped] = useState('');
  const [value, setValue] = useState('');
  // Runs after the commit in which `typed` has changed. When n is typed, that commit still gives
  // the field the empty `value`, and only the next one gives it n.
  useEffect(() => setValue(typed), [typed]);
  return <TextInput placeholder="late" value={value} onChangeText={setTyped} style={{ marginTop: 100 }} />;
}

/** The field has the focus from the beginning, and the button lies where the keyboard comes. */
function CoveredButton() {
  const field = useRef<TextInput>(null);
  const [presses, setPresses] = useState(0);
  // The empty list of dependencies makes this run once, when the field is there. Later renders
  // must not focus it again, or the keyboard would come back after the test has closed it.
  useLayoutEffect(() => field.current?.focus(), []);
  return (
    <View style={fill}>
      <TextInput ref={field} style={{ marginTop: 100 }} />
      <Text>{`pressed ${presses} times`}</Text>
      <Pressable
        style={{ position: 'absolute', bottom: 100, height: 40, width: 200 }}
        onPress={() => setPresses(presses + 1)}
      >
        <Text>covered</Text>
      </Pressable>
    </View>
  );
}

/**
 * Lies at the very bottom and leaves no room for the system's keys, which cover it on Android.
 */
function LowButton() {
  return (
    <Pressable style={{ position: 'absolute', bottom: 0, height: 40, width: 200 }} onPress={() => {}}>
      <Text>low</Text>
    </Pressable>
  );
}

/** Says how far its content reaches, with a box that stands out of it. */
function TallContent() {
  const list = useRef<ScrollView>(null);
  const [height, setHeight] = useState(0);
  const measure = () => {
    // The type of ScrollView has no `scrollHeight`, hence the cast. Without a view the height is
    // 0. The text that shows the result has a fixed height, so writing the number doesn't change
    // what was measured.
    const view = list.current as unknown as { scrollHeight: number } | null;
    setHeight(view?.scrollHeight ?? 0);
  };
  return (
    <ScrollView ref={list} style={{ height: 300, flexGrow: 0 }} onLayout={measure}>
      <Text style={{ height: 400 }}>{`${height} points high`}</Text>
      <View style={{ position: 'absolute', top: 900, height: 100, width: 100 }} />
    </ScrollView>
  );
}

/**
 * `inverted` puts row 0 at the bottom and higher rows above it. The 30 rows of 60 make 1800
 * points, more than fits on the screen, so a press on a far row needs scrolling first.
 */
function UpsideDown() {
  const [pressed, setPressed] = useState('nothing');
  return (
    <View style={fill}>
      <Text style={{ marginTop: 100 }}>{`pressed ${pressed}`}</Text>
      <FlatList
        inverted
        data={Array.from({ length: 30 }, (_, index) => `row ${index}`)}
        keyExtractor={(row) => row}
        renderItem={({ item }) => (
          <Pressable style={{ height: 60 }} onPress={() => setPressed(item)}>
            <Text>{item}</Text>
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * Both lists have more than they show: 1000 points within 300 inside, and 1300 in all outside. The
 * inner one doesn't set `nestedScrollEnabled`, without which the outer one takes its drags on
 * Android.
 */
function InnerList() {
  return (
    <ScrollView>
      <ScrollView style={{ height: 300 }}>
        <Text style={{ height: 1000 }}>inner</Text>
      </ScrollView>
      <View style={{ height: 1000 }} />
    </ScrollView>
  );
}

/**
 * Stands directly in a View below, where React Native takes no text.
 */
const loose = 'loose';

/** What a browser takes, and no phone. */
function Refused() {
  const field = useRef<TextInput>(null);
  useLayoutEffect(() => {
    // Brings up the keyboard, which then covers this same field, as the margin of 600 puts it low
    // on the page.
    field.current?.focus();
    // Goes to the native module directly, past the checks of the `Vibration` API, so the text
    // arrives where a number belongs.
    NativeModules.Vibration.vibrate('long');
  }, []);
  // The cast only satisfies the type checker, and the style keeps `50vw` when it runs. Browsers
  // know that unit, React Native doesn't, and `greyish` is no colour at all.
  return (
    <View style={{ marginTop: 600, width: '50vw' as '50%', backgroundColor: 'greyish' }}>
      {loose}
      <TextInput ref={field} placeholder="covered" />
    </View>
  );
}

/** Shows what is left of a list of 30 rows when the others go. */
function ShorterList({ horizontal }: { horizontal?: boolean }) {
  // Goes from 30 to 15, which leaves rows 0 to 14. They keep their keys, so they stay mounted and
  // only the end of the list goes.
  const [count, setCount] = useState(30);
  return (
    <View style={fill}>
      <Pressable style={{ marginTop: 100 }} onPress={() => setCount(15)}>
        <Text>shorten</Text>
      </Pressable>
      <ScrollView horizontal={horizontal}>
        {Array.from({ length: count }, (_, index) => `row ${index}`).map((row) => (
          <Text key={row} style={{ height: 60, width: 60 }}>
            {row}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The rows are as wide as they are high, so the same numbers hold sideways.
 */
const ShorterStrip = () => <ShorterList horizontal />;

/** Waits for the end of each drag. React Native lets the list keep its drags, if nobody forbids it. */
function HeldList() {
  // Turns to `held` when a drag begins and back only when its end is reported. If the refresh
  // control takes the drag over, that report doesn't come and `held` stays. `refreshing` is false
  // throughout, so a reload is over as soon as it is counted.
  const [state, setState] = useState('free');
  const [reloads, setReloads] = useState(0);
  return (
    <View style={fill}>
      <Text style={{ marginTop: 100 }}>{`the list is ${state}`}</Text>
      <Text>{`reloaded ${reloads} times`}</Text>
      <ScrollView
        nestedScrollEnabled={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => setReloads(reloads + 1)} />}
        onScrollBeginDrag={() => setState('held')}
        onScrollEndDrag={() => setState('free')}
      >
        <View style={{ height: 3000 }} />
      </ScrollView>
    </View>
  );
}

/** Asks for a log-in whenever the application seems to come back. */
function Insistent() {
  useEffect(() => {
    const ask = () => NativeModules.NativeUtil.fetchTokenEvents(false, () => {});
    // Listens before the first `ask`, so that a change caused by the log-in itself isn't missed.
    // Each return to `active` asks again.
    const listener = AppState.addEventListener('change', (state) => state === 'active' && ask());
    ask();
    return () => listener.remove();
  }, []);
  return <Text style={{ marginTop: 100 }}>for members</Text>;
}

/** Is covered at once by the log-in. On return it ends its timer, if that hasn't run. */
function Asleep() {
  const [timer, setTimer] = useState('due');
  const [state, setState] = useState('none yet');
  useEffect(() => {
    NativeModules.NativeUtil.fetchTokenEvents(false, () => {});
    // Writes `over` only if it gets its 200 ms before the application becomes active again.
    // Otherwise the listener clears it, and the text keeps `due`.
    const due = setTimeout(() => setTimer('over'), 200);
    const listener = AppState.addEventListener('change', (next) => next === 'active' && clearTimeout(due));
    const movement = { toValue: 1, duration: 300, useNativeDriver: true };
    // Notes the application's state at the moment the 300 ms movement ends. An end below the
    // log-in on Android would show there as something other than `active`.
    Animated.timing(new Animated.Value(0), movement).start(() => setState(AppState.currentState));
    return () => listener.remove();
  }, []);
  return <Text style={{ marginTop: 100 }}>{`the timer is ${timer}, movements end while ${state}`}</Text>;
}

/**
 * The keys are the names that tests pass as `page`, and they also make up its type.
 */
const pages = {
  LateField,
  CoveredButton,
  LowButton,
  TallContent,
  UpsideDown,
  InnerList,
  Refused,
  ShorterList,
  ShorterStrip,
  HeldList,
  Insistent,
  Asleep,
};

export function Planted({ page }: { page: keyof typeof pages }) {
  // The name comes from a test as plain text, unchecked by the type. One that isn't in the table
  // gives undefined, which React cannot render.
  const Page = pages[page];
  return <Page />;
}
