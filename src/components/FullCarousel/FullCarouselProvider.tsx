import {
	createContext,
	type Dispatch,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useReducer,
	useRef,
} from "react";
import { recordError } from "@/utils/logging";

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

const outside = () => {
	throw new Error("A carousel and its buttons must stand within a FullCarouselProvider");
};
const StateContext = createContext<CarouselState | undefined>(undefined);
const DispatchContext = createContext<Dispatch<Action>>(outside);
const PressContext = createContext<Press>(outside);
const ReleaseContext = createContext<() => void>(outside);

export const useFullCarousel = (): CarouselState => useContext(StateContext) ?? outside();
export const useFullCarouselDispatch = () => useContext(DispatchContext);
export const useCarouselPress = () => useContext(PressContext);
/** Enables the last slide's buttons again, for a carousel that is shown again after its end. */
export const useReleaseFullCarousel = () => useContext(ReleaseContext);

/** The second tap of a double tap would answer the next slide's question, which nobody has read yet. */
const DOUBLE_TAP_MS = 400;

/** Provides the position to a carousel's slides, buttons and dots. */
export function FullCarouselProvider({ children }: PropsWithChildren) {
	const [state, dispatch] = useReducer(reducer, initialState);
	const isMoving = useRef(false);

	const { currentSlideIndex, isComplete } = state;
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs once another slide is rendered
	useEffect(() => {
		if (!isMoving.current || isComplete) return;
		const timer = setTimeout(() => {
			isMoving.current = false;
		}, DOUBLE_TAP_MS);
		return () => clearTimeout(timer);
	}, [currentSlideIndex, isComplete]);

	const press = useMemo<Press>(
		() => async (action, step) => {
			if (isMoving.current) return;
			isMoving.current = true;
			try {
				await action?.();
				dispatch({ type: step });
			} catch (error) {
				isMoving.current = false;
				recordError(error);
			}
		},
		[],
	);

	const release = useCallback(() => {
		isMoving.current = false;
	}, []);

	return (
		<ReleaseContext value={release}>
			<PressContext value={press}>
				<DispatchContext value={dispatch}>
					<StateContext value={state}>{children}</StateContext>
				</DispatchContext>
			</PressContext>
		</ReleaseContext>
	);
}
