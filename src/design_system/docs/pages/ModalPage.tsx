/*
 * Builds the documentation record for Modal from a source snippet and a property table; no modal
 * is opened on the page itself.
 */
import type { DocPageRecord } from '../DocPageRecord';

/**
 * In the snippet the parent owns the visibility. The button flips isVisible, while closing,
 * swiping down and pressing the backdrop all call the same hide function. Each of the three
 * callbacks has to be connected, because the state changes only through them and the button.
 */
export const ModalPage: DocPageRecord = {
  title: 'Modal',
  blocks: [
    {
      snippet: `
const Example = () => {
  const { theme } = useTheme();
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  return (
    <>
      <Button style={{ marginBottom: theme.spacingXS }} onPress={() => setIsVisible(!isVisible)}>
        Toggle modal
      </Button>
      <Modal isVisible={isVisible} onClose={hide} onSwipeComplete={hide} onBackdropPress={hide}>
        <View style={{ height: 140, backgroundColor: theme.colorDanger }}>
          <Typography>Lorem ipsum dolor sit amet</Typography>
        </View>
      </Modal>
    </>
  );
};`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'type',
          options: 'success | warning | danger | info',
          default: 'info',
          description: 'Allows you to specify the modal type (success, warning, etc.)',
        },
        { name: 'onClose', description: 'Callback that is called when the modal is closed.' },
        { name: 'onBackdropPress', description: 'Callback that is called when the backdrop is pressed.' },
        {
          name: 'onSwipeComplete',
          description: 'Callback that is called when the modal is swiped down to dismiss.',
        },
        { name: 'isVisible', description: 'Boolean value controlling modal visibility.' },
      ],
      gap: 'l',
    },
  ],
};
