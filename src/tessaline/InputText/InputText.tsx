import { plain } from "../plain";
import type { InputTextProps } from "./types";

export const InputText = ({ placeholder, value }: InputTextProps) =>
	plain([placeholder, value].filter(Boolean).join(": "));
