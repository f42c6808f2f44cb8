export { AddPcidContainer as default } from '../components/plug_and_charge/AddPcidContainer';
