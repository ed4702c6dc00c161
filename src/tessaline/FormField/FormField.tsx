import { plain } from "../plain";
import type { FormFieldProps } from "./types";

export const FormField = ({ name }: FormFieldProps) => plain(name);
