import { plain } from "../plain";
import type { ActivityIndicatorProps } from "./types";

export const ActivityIndicator = (_props: ActivityIndicatorProps) => plain("ActivityIndicator");
