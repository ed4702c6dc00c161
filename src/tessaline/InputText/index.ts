export { InputAccessoriesProvider } from "../fields";
export * from "./InputText";
export * from "./types";
export { useTextInputRef } from "./useTextInputRef";
