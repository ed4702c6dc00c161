import { createContext } from "react";

/** Of the bar that rises with the keyboard: the field being edited has to stay above it, too. */
export const BarHeightContext = createContext(0);
