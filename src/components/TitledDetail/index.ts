export { TitledDetail, type TitledDetailProps } from "./TitledDetail";
