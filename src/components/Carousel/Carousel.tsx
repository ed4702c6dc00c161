import {
	memo,
	type ReactNode,
	type Ref,
	useCallback,
	useEffect,
	useImperativeHandle,
	useLayoutEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import {
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	Platform,
	ScrollView,
	type ScrollViewInstance,
	View,
	type ViewStyle,
} from "react-native";
import { buildThemedStyles, tokens } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { type CarouselMeasures, useCarouselDimensions } from "./useCarouselDimensions";

/** How many cards are rendered on each side of the visible one. The others are empty placeholders. */
const RENDERED_NEIGHBOURS = 3;
/** A row that hasn't moved for this long has come to rest, since browsers have no event for it. */
const SETTLE_DELAY_MS = 120;

/** After this time without movement, a finger no longer delays updates. */
const IDLE_FINGER_TIMEOUT_MS = 3000;

export interface CarouselHandle {
	scrollToIndex(to: { index: number; animated?: boolean }): void;
}

interface Props<Item extends { id: string }> extends Omit<CarouselMeasures, "numberOfCards"> {
	ref?: Ref<CarouselHandle>;
	data: readonly Item[];
	/** Must be stable, or every card is rerendered. */
	renderItem: (item: Item) => ReactNode;
	accessibilityLabel: string;
	/** The card to open on. */
	initialScrollIndex?: number;
	/** An additional card after the last item. */
	listFooterComponent?: ReactNode;
	showScrollIndicator?: boolean;
	/** Called when the user has moved the row and it has come to rest. `item` is undefined for the footer. */
	onVisibleItemChange?: (item: Item | undefined) => void;
	/** Called when the user starts to move the row. */
	onDrag?: () => void;
	/** Returns the index to show after the items have changed. Without it, the visible card stays in place. */
	getIndexAfterChange?: () => number | undefined;
}

/** Browsers snap by CSS, phones by offsets. */
const snapStyles = Platform.select<Record<"row" | "card", object>>({
	web: { row: { scrollSnapType: "x mandatory" }, card: { scrollSnapAlign: "start" } },
	default: { row: {}, card: {} },
});

/** In browsers, the mouse wheel moves the row as a finger does. */
const getWheelProps = (onWheel: () => void): object => (Platform.OS === "web" ? { onWheel } : {});

/**
 * A row of cards that snaps to one card at a time. The visible card stays in view when items are added, removed
 * or moved, and changes are applied only once the row has come to rest.
 */
export function Carousel<Item extends { id: string }>({
	ref,
	data: newestItems,
	renderItem,
	accessibilityLabel,
	initialScrollIndex = 0,
	listFooterComponent,
	showScrollIndicator = false,
	onVisibleItemChange,
	onDrag,
	getIndexAfterChange,
	...measures
}: Props<Item>) {
	const styles = useStyles();
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const [index, setIndex] = useState(initialScrollIndex);
	/** The items from when the row started to move. */
	const [itemsBeforeMove, setItemsBeforeMove] = useState<readonly Item[]>();
	const data = itemsBeforeMove ?? newestItems;
	const visibleCard = useRef({ id: data[index]?.id, index });
	const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
	/** The user has touched the row, but not moved it yet. */
	const isTouched = useRef(false);
	/** Whether a finger is on the row. On phones, the touch events end when the drag begins. */
	const fingerRef = useRef({ touches: false, drags: false });
	/** The target of a scroll by the app itself: cards passed on the way weren't chosen by the user. */
	const scrollTarget = useRef<number>(undefined);
	const { cardWidth, headerWidth, footerWidth, multipleCardsVisible } = useCarouselDimensions({
		...measures,
		numberOfCards: data.length + (listFooterComponent ? 1 : 0),
	});
	const lastIndex = data.length - (listFooterComponent ? 0 : 1);
	/** The first card always starts here. If cards are centred, it is wider than the others. */
	const leadingSpace = Math.min(headerWidth, tokens["space-base"]);
	// Kept in state, since phones scroll to this position again whenever it changes.
	const [initialOffset] = useState({ x: initialScrollIndex * cardWidth, y: 0 });
	const latest = useLatest({
		data,
		onVisibleItemChange,
		getIndexAfterChange,
		cardWidth,
		lastIndex,
	});

	const scrollTo = useCallback((to: number, animated: boolean) => {
		const { data, cardWidth } = latest.current;
		scrollTarget.current = animated && to !== visibleCard.current.index ? to : undefined;
		visibleCard.current = { id: data[to]?.id, index: to };
		setIndex(to);
		isTouched.current = false;
		scrollViewRef.current?.scrollTo({ x: to * cardWidth, animated });
	}, []);
	useImperativeHandle(
		ref,
		() => ({ scrollToIndex: ({ index, animated = true }) => scrollTo(index, animated) }),
		[scrollTo],
	);

	const restorePosition = useCallback(() => {
		const { data, lastIndex, getIndexAfterChange } = latest.current;
		const requestedIndex = getIndexAfterChange?.();
		if (requestedIndex !== undefined) return scrollTo(requestedIndex, false);
		const { id, index } = visibleCard.current;
		const now = id === undefined ? -1 : data.findIndex((item) => item.id === id);
		// If the footer is in view, it stays in view.
		const to =
			now >= 0 ? now : id === undefined && index > 0 ? lastIndex : Math.min(index, lastIndex);
		scrollTo(Math.max(0, to), false);
		// The visible card was removed, and another one has taken its place.
		if (id !== undefined && now < 0) latest.current.onVisibleItemChange?.(data[to]);
	}, [scrollTo]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a card's position changes with these
	useLayoutEffect(restorePosition, [data, cardWidth, restorePosition]);
	const laidOutWidth = useRef(0);
	/** Android scrolls before it lays out added cards, and so only as far as the old end. */
	const restorePositionAfterLayout = (width: number) => {
		// Only a card's height has changed, and the row may still be moving.
		if (width === laidOutWidth.current) return;
		laidOutWidth.current = width;
		requestAnimationFrame(() => {
			const { touches, drags } = fingerRef.current;
			if (!touches && !drags && scrollTarget.current === undefined) restorePosition();
		});
	};
	useEffect(() => () => clearTimeout(settleTimer.current), []);

	const settle = (isFingerIgnored = false) => {
		const { touches, drags } = fingerRef.current;
		if ((touches || drags) && !isFingerIgnored) {
			// If the touched card was removed, the end of the touch isn't reported.
			settleTimer.current = setTimeout(() => latestSettle.current(true), IDLE_FINGER_TIMEOUT_MS);
			return;
		}
		fingerRef.current = { touches: false, drags: false };
		const { data, onVisibleItemChange } = latest.current;
		const item = data[visibleCard.current.index];
		const hasMoved = item?.id !== visibleCard.current.id;
		setItemsBeforeMove(undefined);
		// A busy phone stopped the scroll before its target.
		if (hasMoved && scrollTarget.current !== undefined)
			return scrollTo(scrollTarget.current, false);
		scrollTarget.current = undefined;
		visibleCard.current = { id: item?.id, index: visibleCard.current.index };
		if (hasMoved) onVisibleItemChange?.(item);
	};
	const startTouch = () => {
		isTouched.current = true;
		scrollTarget.current = undefined;
	};
	const latestSettle = useLatest(settle);
	const releaseFinger = (change: Partial<typeof fingerRef.current>) => {
		Object.assign(fingerRef.current, change);
		clearTimeout(settleTimer.current);
		settleTimer.current = setTimeout(() => latestSettle.current(), SETTLE_DELAY_MS);
	};
	const trackScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		if (isTouched.current) {
			onDrag?.();
			setItemsBeforeMove((previousItems) => previousItems ?? data);
		}
		isTouched.current = false;
		const to = Math.round(nativeEvent.contentOffset.x / cardWidth);
		const now = Math.max(0, Math.min(to, lastIndex));
		if (now !== visibleCard.current.index) {
			visibleCard.current.index = now;
			setIndex(now);
			setItemsBeforeMove((previousItems) => previousItems ?? data);
		}
		clearTimeout(settleTimer.current);
		settleTimer.current = setTimeout(() => latestSettle.current(), SETTLE_DELAY_MS);
	};

	const card: ViewStyle = useMemo(() => ({ width: cardWidth, ...snapStyles?.card }), [cardWidth]);
	const firstCard = useMemo(
		() => ({ ...card, width: cardWidth + headerWidth - leadingSpace }),
		[card, cardWidth, headerWidth, leadingSpace],
	);
	const offsets = useMemo(
		() => Array.from({ length: lastIndex + 1 }, (_, at) => at * cardWidth),
		[lastIndex, cardWidth],
	);
	return (
		<View>
			<ScrollView
				ref={scrollViewRef}
				horizontal
				showsHorizontalScrollIndicator={false}
				accessibilityLabel={accessibilityLabel}
				decelerationRate="fast"
				bounces={false}
				snapToOffsets={offsets}
				contentOffset={initialOffset}
				onContentSizeChange={Platform.OS === "android" ? restorePositionAfterLayout : undefined}
				onTouchStart={() => {
					fingerRef.current.touches = true;
					startTouch();
					setItemsBeforeMove((previousItems) => previousItems ?? data);
				}}
				onTouchEnd={() => releaseFinger({ touches: false })}
				onTouchCancel={() => releaseFinger({ touches: false })}
				onScrollBeginDrag={() => {
					fingerRef.current.drags = true;
				}}
				onScrollEndDrag={() => releaseFinger({ drags: false })}
				{...getWheelProps(startTouch)}
				onScroll={trackScroll}
				scrollEventThrottle={16}
				style={[snapStyles?.row, { scrollPaddingLeft: headerWidth } as ViewStyle]}
			>
				<View style={{ width: leadingSpace }} />
				{data.map((item, at) => (
					<Slot
						key={item.id}
						item={Math.abs(at - index) <= RENDERED_NEIGHBOURS ? item : undefined}
						renderItem={renderItem as (item: { id: string }) => ReactNode}
						style={at === 0 ? firstCard : card}
					/>
				))}
				{listFooterComponent ? (
					<View style={[styles.card, card]}>{listFooterComponent}</View>
				) : null}
				<View style={{ width: footerWidth }} />
			</ScrollView>
			{showScrollIndicator && !multipleCardsVisible && data.length > 1 ? (
				<View style={styles.dots} testID="carouselScrollIndicator">
					{data.map(({ id }, at) => (
						<View
							key={id}
							testID="scrollDot"
							style={[styles.dot, at === index && styles.currentDot]}
						/>
					))}
				</View>
			) : null}
		</View>
	);
}

interface SlotProps {
	/** Undefined while the card is too far away to be seen. */
	item: { id: string } | undefined;
	renderItem: (item: { id: string }) => ReactNode;
	style: ViewStyle;
}

const Slot = memo(function Slot({ item, renderItem, style }: SlotProps) {
	const styles = useStyles();
	return <View style={[styles.card, style]}>{item ? renderItem(item) : null}</View>;
});

const useStyles = buildThemedStyles(() => ({
	card: { paddingRight: tokens["space-small"], paddingVertical: tokens["space-slim"] },
	dots: { flexDirection: "row", justifyContent: "center" },
	dot: {
		width: 6,
		height: 6,
		borderRadius: 6,
		marginHorizontal: tokens["space-smallest"],
		backgroundColor: tokens["color-disabled--secondary"],
	},
	currentDot: { backgroundColor: tokens["color-interactive"] },
}));
