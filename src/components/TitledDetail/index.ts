export { TitledDetail } from "./TitledDetail";
