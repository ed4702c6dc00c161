import { type ComponentType, createContext, type Ref } from "react";
import { TextInput, type TextInputInstance, type TextInputProps } from "react-native";

export type TextElementProps = TextInputProps & { ref?: Ref<TextInputInstance> };

/** The text input of all fields. A sheet that avoids the keyboard provides its own, and only detects that. */
export const TextElementContext = createContext<ComponentType<TextElementProps>>(TextInput);
