import { createContext } from "react";
import type { Control } from "react-hook-form";

/**
 * The form around a field. The library's own context changes with the state of the form, so that each
 * field would be drawn again with it; this one stays the same for the form's whole life.
 */
export const SurroundingFormContext = createContext<Control | null>(null);
