import { type ComponentType, createContext, type PropsWithChildren } from "react";

/**
 * Wraps each field with a password, an address or a personal number. The app provides a component that hides the field
 * from a support agent who views the screen.
 */
export const SensitiveContext = createContext<ComponentType<PropsWithChildren>>(
	({ children }) => children,
);
