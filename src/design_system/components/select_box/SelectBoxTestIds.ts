/** What the card's test id is followed by on its parts. */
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
    // Lists that give only one id have never named their marks.
    mark: joined && joined + SelectBoxTestIds.RadioButton,
    title: card && card + SelectBoxTestIds.Title,
    deleteButton: card && card + SelectBoxTestIds.DeleteButton,
  };
};
