/** What the card's parts add to its test id. */
const SelectBoxTestIds = Object.freeze({
  RadioButton: '-select-box-radio-button',
  Title: '-select-box-title',
  DeleteButton: '-select-box-delete-button',
} as const);

interface Given {
  testID?: string;
  dynamicTestIdPart?: string;
  staticTestIdPart?: string;
}

export const selectBoxTestIds = ({ testID, dynamicTestIdPart, staticTestIdPart }: Given) => {
  const joined = dynamicTestIdPart && staticTestIdPart ? dynamicTestIdPart + staticTestIdPart : undefined;
  const card = joined ?? testID;
  return {
    card,
    // Only lists that give both parts have named their marks.
    mark: joined && joined + SelectBoxTestIds.RadioButton,
    title: card && card + SelectBoxTestIds.Title,
    deleteButton: card && card + SelectBoxTestIds.DeleteButton,
  };
};
