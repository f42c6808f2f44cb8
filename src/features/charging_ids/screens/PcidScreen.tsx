export { PcidContainer as PcidScreen } from '../components/plug_and_charge/PcidContainer';
