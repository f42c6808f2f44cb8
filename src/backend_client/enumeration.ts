/** "charging@day" → "chargingday": dropping an "@" doesn't begin a new word. */
type WithoutAt<Text extends string> = Text extends `${infer Before}@${infer After}`
  ? `${Before}${WithoutAt<After>}`
  : Text;

type JoinedWords<Text extends string> = Text extends `${infer Left}_${infer Right}`
  ? `${JoinedWords<Left>}${JoinedWords<Right>}`
  : Text extends `${infer Left}-${infer Right}`
    ? `${JoinedWords<Left>}${JoinedWords<Right>}`
    : Text extends `${infer Left}+${infer Right}`
      ? `${JoinedWords<Left>}${JoinedWords<Right>}`
      : Text extends `${infer Left} ${infer Right}`
        ? `${JoinedWords<Left>}${JoinedWords<Right>}`
        : Capitalize<Text>;

/** "on_evse_selected" → "OnEvseSelected", "duration+energy" → "DurationEnergy". */
export type MemberName<Text extends string> = JoinedWords<WithoutAt<Text>>;

export type Enumeration<Text extends string> = { readonly [Member in Text as MemberName<Member>]: Member };

/** The texts that an enumeration's members stand for. */
export type TextOf<List> = List[keyof List];

const memberName = (text: string): string =>
  text
    .replaceAll('@', '')
    .split(/[_\-+ ]/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');

/** An ordered list of the backend's fixed texts, each under a name formed from it. */
export const enumeration = <const Text extends string>(...texts: Text[]): Enumeration<Text> =>
  Object.freeze(Object.fromEntries(texts.map((text) => [memberName(text), text]))) as Enumeration<Text>;

/** An enumeration's texts in the order in which they were declared. */
export const textsOf = <Text extends string>(list: Readonly<Record<string, Text>>): Text[] => Object.values(list);

/** Whether the text is one of the list. Records also hold texts that only a newer backend sends. */
export const isMember = <Text extends string>(list: Readonly<Record<string, Text>>, text: unknown): text is Text =>
  (Object.values(list) as unknown[]).includes(text);

/** -1 when the text is no member. */
export const positionIn = (list: Readonly<Record<string, string>>, text: string): number =>
  Object.values(list).indexOf(text);
