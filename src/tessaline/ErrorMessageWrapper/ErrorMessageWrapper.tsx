import { plain } from "../plain";
import type { ErrorMessageWrapperProps } from "./types";

export const ErrorMessageWrapper = ({ children }: ErrorMessageWrapperProps) =>
	plain(null, children);
