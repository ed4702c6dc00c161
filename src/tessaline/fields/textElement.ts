import { type ComponentType, createContext, type Ref } from "react";
import { TextInput, type TextInputProps } from "react-native";

export type TextElementProps = TextInputProps & { ref?: Ref<TextInput> };

/**
 * The component that fields use for text input. A sheet that avoids the keyboard provides its own, since it only
 * detects that one.
 */
export const TextElementContext = createContext<ComponentType<TextElementProps>>(TextInput);
