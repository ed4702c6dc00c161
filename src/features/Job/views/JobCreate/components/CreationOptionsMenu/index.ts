export { CreationOptions, type CreationOptionsProps } from "./CreationOptions";
