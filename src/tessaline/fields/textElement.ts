import { type ComponentType, createContext, type Ref } from "react";
import { TextInput, type TextInputProps } from "react-native";

export type TextElementProps = TextInputProps & { ref?: Ref<TextInput> };

/**
 * What fields draw their text with. A sheet that makes room for the keyboard gives its own element here,
 * since it only notices that one.
 */
export const TextElementContext = createContext<ComponentType<TextElementProps>>(TextInput);
