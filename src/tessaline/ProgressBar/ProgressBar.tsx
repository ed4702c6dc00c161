import { plain } from "../plain";
import type { ProgressBarProps } from "./types";

export const ProgressBar = (_props: ProgressBarProps) => plain("ProgressBar");
