import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	useContext,
	useReducer,
} from "react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { recordError } from "@/utils/logging";
import { pause } from "@/utils/pause";

export type ProgressIndicator = "bar" | "dots";

export enum CarouselAction {
	Init = "Init",
	Reset = "Reset",
	Next = "Next",
	Back = "Back",
}

interface CarouselState {
	length: number;
	currentSlideIndex: number;
	progressIndicator?: ProgressIndicator;
	/** The user has continued after the last slide. */
	isComplete: boolean;
}

type Action =
	| { type: CarouselAction.Init; length: number; progressIndicator?: ProgressIndicator }
	| { type: CarouselAction.Reset | CarouselAction.Next | CarouselAction.Back };

const initialState: CarouselState = { length: 0, currentSlideIndex: 0, isComplete: false };

function reducer(state: CarouselState, action: Action): CarouselState {
	const { length, currentSlideIndex } = state;
	switch (action.type) {
		case CarouselAction.Init:
			return {
				...initialState,
				length: action.length,
				progressIndicator: action.progressIndicator,
			};
		case CarouselAction.Reset:
			return initialState;
		case CarouselAction.Next:
			return currentSlideIndex + 1 < length
				? { ...state, currentSlideIndex: currentSlideIndex + 1 }
				: { ...state, isComplete: true };
		case CarouselAction.Back:
			return {
				...state,
				currentSlideIndex: Math.max(0, currentSlideIndex - 1),
				isComplete: false,
			};
	}
}

type Step = CarouselAction.Next | CarouselAction.Back;
/** Runs a button's own action, and then moves. Never rejects. */
type Press = (action: (() => unknown) | undefined, step: Step) => Promise<void>;

const throwOutsideProvider = () => {
	throw new Error("A carousel and its buttons must stand within a FullCarouselProvider");
};
const StateContext = createContext<CarouselState | undefined>(undefined);
const DispatchContext = createContext<Dispatch<Action>>(throwOutsideProvider);
const PressContext = createContext<Press>(throwOutsideProvider);

export const useFullCarousel = (): CarouselState =>
	useContext(StateContext) ?? throwOutsideProvider();
export const useFullCarouselDispatch = () => useContext(DispatchContext);
export const useCarouselPress = () => useContext(PressContext);

/** A second tap within this time would answer the next slide's question, which nobody has read yet. */
const DOUBLE_TAP_MS = 400;

/** Provides the position to a carousel's slides, buttons and dots. */
export function FullCarouselProvider({ children }: PropsWithChildren) {
	const [state, dispatch] = useReducer(reducer, initialState);
	const [press] = useOneAtATime<Parameters<Press>, void>(async (action, step) => {
		try {
			await action?.();
			dispatch({ type: step });
			await pause(DOUBLE_TAP_MS);
		} catch (error) {
			recordError(error);
		}
	});

	return (
		<PressContext value={press}>
			<DispatchContext value={dispatch}>
				<StateContext value={state}>{children}</StateContext>
			</DispatchContext>
		</PressContext>
	);
}
