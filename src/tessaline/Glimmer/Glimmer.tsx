import { plain } from "../plain";
import type { GlimmerProps } from "./types";

export const Glimmer = (_props: GlimmerProps) => plain("Glimmer");
