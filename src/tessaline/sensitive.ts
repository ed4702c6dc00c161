import { type ComponentType, createContext, type PropsWithChildren } from "react";

/**
 * Stands around each field that holds a password, an address or a number of somebody's own. The app gives
 * one here that hides it from whoever else looks at the screen.
 */
export const SensitiveContext = createContext<ComponentType<PropsWithChildren>>(
	({ children }) => children,
);
