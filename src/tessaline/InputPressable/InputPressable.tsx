import { plain } from "../plain";
import type { InputPressableProps } from "./types";

export const InputPressable = ({ placeholder, value }: InputPressableProps) =>
	plain([placeholder, value].filter(Boolean).join(": "));
