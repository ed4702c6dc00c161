import {
	createContext,
	type PropsWithChildren,
	type RefObject,
	useContext,
	useMemo,
	useState,
} from "react";
import type { ViewInstance } from "react-native";
import { focusScreenReader } from "../platform/screenReader";

interface ErrorMessageRegistration {
	id: string;
	/** The view from which a screen reader reads the message. */
	ref: RefObject<ViewInstance | null>;
	hasErrorMessage: boolean;
	/** Focuses the field, if possible. */
	focus?: () => void;
}

type OnMeasured = (x: number, y: number, width: number, height: number) => void;

export interface ErrorMessageElement {
	hasErrorMessage: boolean;
	measure: (container: ViewInstance, onSuccess: OnMeasured, onFail: () => void) => void;
	accessibilityFocus: () => void;
	focus?: () => void;
}

interface ErrorMessageContextValue {
	register: (registration: ErrorMessageRegistration) => void;
	unregister: (id: string) => void;
	/** The elements by id, in the order of registration. */
	elements: Record<string, ErrorMessageElement>;
}

export const ErrorMessageContext = createContext<ErrorMessageContextValue | undefined>(undefined);

/** All elements in the form that can show an error. A failed save scrolls to the first one. */
export const useErrorMessageContext = (): ErrorMessageContextValue | undefined =>
	useContext(ErrorMessageContext);

const toElement = ({
	ref,
	hasErrorMessage,
	focus,
}: ErrorMessageRegistration): ErrorMessageElement => ({
	hasErrorMessage,
	focus,
	measure: (container, onSuccess, onFail) => {
		if (!ref.current?.measureLayout) return onFail();
		ref.current.measureLayout(container, onSuccess, onFail);
	},
	accessibilityFocus: () => {
		if (ref.current) focusScreenReader(ref.current);
	},
});

export function ErrorMessageProvider({ children }: PropsWithChildren) {
	const [elements] = useState<Record<string, ErrorMessageElement>>({});
	const value = useMemo<ErrorMessageContextValue>(
		() => ({
			elements,
			register: (registration) => {
				elements[registration.id] = toElement(registration);
			},
			unregister: (id) => {
				delete elements[id];
			},
		}),
		[elements],
	);
	return <ErrorMessageContext value={value}>{children}</ErrorMessageContext>;
}
