import {
	type Ref,
	useCallback,
	useImperativeHandle,
	useLayoutEffect,
	useRef,
	useState,
} from "react";
import {
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	Platform,
	type ScrollViewInstance,
} from "react-native";
import { useLatest } from "@/utils/useLatest";
import { type CarouselMeasures, useCarouselDimensions } from "./useCarouselDimensions";
import { useEndOfMovement } from "./useEndOfMovement";

export interface CarouselHandle {
	scrollToIndex(to: { index: number; animated?: boolean }): void;
}

export interface CarouselScrollOptions<Item extends { id: string }> {
	ref?: Ref<CarouselHandle>;
	/** The card to open on. */
	initialScrollIndex?: number;
	/** Called when the user has moved the row and it has come to rest. `item` is undefined for the footer. */
	onVisibleItemChange?: (item: Item | undefined) => void;
	/** Called when the user starts to move the row. */
	onDrag?: () => void;
	/** Returns the index to show after the items have changed. Without it, the visible card stays in place. */
	getIndexAfterChange?: () => number | undefined;
}

interface Options<Item extends { id: string }> extends CarouselScrollOptions<Item> {
	newestItems: readonly Item[];
	hasFooter: boolean;
	measures: Omit<CarouselMeasures, "numberOfCards">;
}

/** In browsers, the mouse wheel moves the row as a finger does. */
const getWheelProps = (onWheel: () => void): object => (Platform.OS === "web" ? { onWheel } : {});

/** Decides which items a row of cards shows, and at which of them it stands. */
export function useCarouselScroll<Item extends { id: string }>({
	ref,
	newestItems,
	hasFooter,
	measures,
	initialScrollIndex = 0,
	onVisibleItemChange,
	onDrag,
	getIndexAfterChange,
}: Options<Item>) {
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const [visibleIndex, setVisibleIndex] = useState(initialScrollIndex);
	/** The items from when the row started to move. */
	const [itemsBeforeMove, setItemsBeforeMove] = useState<readonly Item[]>();
	const items = itemsBeforeMove ?? newestItems;
	const keepItemsDuringMove = () => setItemsBeforeMove((keptItems) => keptItems ?? items);

	const dimensions = useCarouselDimensions({
		...measures,
		numberOfCards: items.length + (hasFooter ? 1 : 0),
	});
	const { cardWidth } = dimensions;
	const lastIndex = items.length - (hasFooter ? 0 : 1);
	// Kept in state, since phones scroll to this position again whenever it changes.
	const [initialOffset] = useState({ x: initialScrollIndex * cardWidth, y: 0 });

	/** The card in view: its index changes during a movement, and its id (none for the footer) once the row rests. */
	const visibleCard = useRef({ id: items[visibleIndex]?.id, index: visibleIndex });
	/** The user has touched the row, but not moved it yet. */
	const isDragExpected = useRef(false);
	/** The target of a scroll by the app itself: cards passed on the way weren't chosen by the user. */
	const scrollTarget = useRef<number>(undefined);
	const latestValues = useLatest({
		items,
		onVisibleItemChange,
		getIndexAfterChange,
		cardWidth,
		lastIndex,
	});

	const scrollTo = useCallback(({ index, animated }: { index: number; animated: boolean }) => {
		const { items, cardWidth } = latestValues.current;
		const isMoving = animated && index !== visibleCard.current.index;
		scrollTarget.current = isMoving ? index : undefined;
		visibleCard.current = { id: items[index]?.id, index };
		setVisibleIndex(index);
		isDragExpected.current = false;
		scrollViewRef.current?.scrollTo({ x: index * cardWidth, animated });
	}, []);
	useImperativeHandle(
		ref,
		() => ({ scrollToIndex: ({ index, animated = true }) => scrollTo({ index, animated }) }),
		[scrollTo],
	);

	const restorePosition = useCallback(() => {
		const jumpTo = (index: number) => scrollTo({ index, animated: false });
		const { items, lastIndex, getIndexAfterChange, onVisibleItemChange } = latestValues.current;
		const requestedIndex = getIndexAfterChange?.();
		if (requestedIndex !== undefined) return jumpTo(requestedIndex);

		const { id, index } = visibleCard.current;
		if (id === undefined) {
			// If the footer is in view, it stays in view.
			const isFooterVisible = index > 0;
			return jumpTo(isFooterVisible ? Math.max(0, lastIndex) : 0);
		}
		const newIndex = items.findIndex((item) => item.id === id);
		if (newIndex >= 0) return jumpTo(newIndex);

		// The visible card was removed, and another one has taken its place.
		const replacementIndex = Math.max(0, Math.min(index, lastIndex));
		jumpTo(replacementIndex);
		onVisibleItemChange?.(items[replacementIndex]);
	}, [scrollTo]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a card's position changes with these
	useLayoutEffect(restorePosition, [items, cardWidth, restorePosition]);

	/** Shows the newest items, and reports the card that the user has moved to. */
	const finishMovement = () => {
		const { items, onVisibleItemChange } = latestValues.current;
		const { id: previousId, index } = visibleCard.current;
		const item = items[index];
		const hasMoved = item?.id !== previousId;
		setItemsBeforeMove(undefined);
		// A busy phone stopped the scroll before its target.
		if (hasMoved && scrollTarget.current !== undefined) {
			scrollTo({ index: scrollTarget.current, animated: false });
			return;
		}
		scrollTarget.current = undefined;
		visibleCard.current = { id: item?.id, index };
		if (hasMoved) onVisibleItemChange?.(item);
	};
	const { isFingerOnRow, scheduleEndOfMovement, fingerProps } = useEndOfMovement(finishMovement);

	const contentWidth = useRef(0);
	/** Android scrolls before it lays out added cards, and so only as far as the old end. */
	const restorePositionAfterLayout = (newContentWidth: number) => {
		// Only a card's height has changed, and the row may still be moving.
		if (newContentWidth === contentWidth.current) return;
		contentWidth.current = newContentWidth;
		requestAnimationFrame(() => {
			if (!isFingerOnRow() && scrollTarget.current === undefined) restorePosition();
		});
	};

	const expectDrag = () => {
		isDragExpected.current = true;
		scrollTarget.current = undefined;
	};
	const trackScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		if (isDragExpected.current) {
			onDrag?.();
			keepItemsDuringMove();
		}
		isDragExpected.current = false;
		const nearestIndex = Math.round(nativeEvent.contentOffset.x / cardWidth);
		const newIndex = Math.max(0, Math.min(nearestIndex, lastIndex));
		if (newIndex !== visibleCard.current.index) {
			visibleCard.current.index = newIndex;
			setVisibleIndex(newIndex);
			keepItemsDuringMove();
		}
		scheduleEndOfMovement();
	};

	const scrollProps = {
		contentOffset: initialOffset,
		onContentSizeChange: Platform.OS === "android" ? restorePositionAfterLayout : undefined,
		...fingerProps,
		onTouchStart: () => {
			fingerProps.onTouchStart();
			expectDrag();
			keepItemsDuringMove();
		},
		...getWheelProps(expectDrag),
		onScroll: trackScroll,
	};
	return { items, visibleIndex, lastIndex, dimensions, scrollViewRef, scrollProps };
}
