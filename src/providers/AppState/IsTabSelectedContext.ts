import { createContext } from "react";

/** Whether the tab of the screens below is the selected one. Some tabs keep their screens when they are left. */
export const IsTabSelectedContext = createContext(true);
IsTabSelectedContext.displayName = "IsTabSelectedContext";
