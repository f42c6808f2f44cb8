export { AddPcidContainer as AddPcidScreen } from '../components/plug_and_charge/AddPcidContainer';
