export { PcidContainer as default } from '../components/plug_and_charge/PcidContainer';
