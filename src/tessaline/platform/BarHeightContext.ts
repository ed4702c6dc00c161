import { createContext } from "react";

/** The height of the bar above the keyboard. The field being edited must stay above it, too. */
export const BarHeightContext = createContext(0);
