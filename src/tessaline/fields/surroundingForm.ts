import { createContext } from "react";
import type { Control } from "react-hook-form";

/**
 * The surrounding form. React Hook Form's own context changes with the form's state and would re-render every field.
 * This one is stable.
 */
export const SurroundingFormContext = createContext<Control | null>(null);
