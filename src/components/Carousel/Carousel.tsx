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
const DRAWN = 3;
/** A row that hasn't moved for this long has come to rest, since browsers have no event for it. */
const REST = 120;

/** After this time without movement, a finger no longer delays updates. */
const STILL = 3000;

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
	onRest?: (item: Item | undefined) => void;
	/** Called when the user starts to move the row. */
	onDrag?: () => void;
	/** Returns the index to show after the items have changed. Without it, the visible card stays in place. */
	placeAfterChange?: () => number | undefined;
}

/** Browsers snap by CSS, phones by offsets. */
const snapping = Platform.select<Record<"row" | "card", object>>({
	web: { row: { scrollSnapType: "x mandatory" }, card: { scrollSnapAlign: "start" } },
	default: { row: {}, card: {} },
});

/** In browsers, the mouse wheel moves the row as a finger does. */
const wheel = (onWheel: () => void): object => (Platform.OS === "web" ? { onWheel } : {});

/**
 * A row of cards that snaps to one card at a time. The visible card stays in view when items are added, removed
 * or moved, and changes are applied only once the row has come to rest.
 */
export function Carousel<Item extends { id: string }>({
	ref,
	data: given,
	renderItem,
	accessibilityLabel,
	initialScrollIndex = 0,
	listFooterComponent,
	showScrollIndicator = false,
	onRest,
	onDrag,
	placeAfterChange,
	...measures
}: Props<Item>) {
	const styles = useStyles();
	const scroller = useRef<ScrollViewInstance>(null);
	const [index, setIndex] = useState(initialScrollIndex);
	/** The items from when the row started to move. */
	const [held, setHeld] = useState<readonly Item[]>();
	const data = held ?? given;
	const inView = useRef({ id: data[index]?.id, index });
	const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
	/** The user has touched the row, but not moved it yet. */
	const isTouched = useRef(false);
	/** Whether a finger is on the row. On phones, the touch events end when the drag begins. */
	const finger = useRef({ touches: false, drags: false });
	/** The target of a scroll by the app itself: cards passed on the way weren't chosen by the user. */
	const goal = useRef<number>(undefined);
	const { cardWidth, headerWidth, footerWidth, multipleCardsVisible } = useCarouselDimensions({
		...measures,
		numberOfCards: data.length + (listFooterComponent ? 1 : 0),
	});
	const last = data.length - (listFooterComponent ? 0 : 1);
	/** The first card always starts here. If cards are centred, it is wider than the others. */
	const margin = Math.min(headerWidth, tokens["space-base"]);
	// Kept in state, since phones scroll to this position again whenever it changes.
	const [start] = useState({ x: initialScrollIndex * cardWidth, y: 0 });
	const latest = useLatest({ data, onRest, placeAfterChange, cardWidth, last });

	const scrollTo = useCallback((to: number, animated: boolean) => {
		const { data, cardWidth } = latest.current;
		goal.current = animated && to !== inView.current.index ? to : undefined;
		inView.current = { id: data[to]?.id, index: to };
		setIndex(to);
		isTouched.current = false;
		scroller.current?.scrollTo({ x: to * cardWidth, animated });
	}, []);
	useImperativeHandle(
		ref,
		() => ({ scrollToIndex: ({ index, animated = true }) => scrollTo(index, animated) }),
		[scrollTo],
	);

	const stay = useCallback(() => {
		const { data, last, placeAfterChange } = latest.current;
		const place = placeAfterChange?.();
		if (place !== undefined) return scrollTo(place, false);
		const { id, index } = inView.current;
		const now = id === undefined ? -1 : data.findIndex((item) => item.id === id);
		// If the footer is in view, it stays in view.
		const to = now >= 0 ? now : id === undefined && index > 0 ? last : Math.min(index, last);
		scrollTo(Math.max(0, to), false);
		// The visible card was removed, and another one has taken its place.
		if (id !== undefined && now < 0) latest.current.onRest?.(data[to]);
	}, [scrollTo]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a card's position changes with these
	useLayoutEffect(stay, [data, cardWidth, stay]);
	const laidOut = useRef(0);
	/** Android scrolls before it lays out added cards, and so only as far as the old end. */
	const stayOnceLaidOut = (width: number) => {
		// Only a card's height has changed, and the row may still be moving.
		if (width === laidOut.current) return;
		laidOut.current = width;
		requestAnimationFrame(() => {
			const { touches, drags } = finger.current;
			if (!touches && !drags && goal.current === undefined) stay();
		});
	};
	useEffect(() => () => clearTimeout(rest.current), []);

	const come = (isLifted = false) => {
		const { touches, drags } = finger.current;
		if ((touches || drags) && !isLifted) {
			// If the touched card was removed, the end of the touch isn't reported.
			rest.current = setTimeout(() => latestCome.current(true), STILL);
			return;
		}
		finger.current = { touches: false, drags: false };
		const { data, onRest } = latest.current;
		const item = data[inView.current.index];
		const hasMoved = item?.id !== inView.current.id;
		setHeld(undefined);
		// A busy phone stopped the scroll before its target.
		if (hasMoved && goal.current !== undefined) return scrollTo(goal.current, false);
		goal.current = undefined;
		inView.current = { id: item?.id, index: inView.current.index };
		if (hasMoved) onRest?.(item);
	};
	const touch = () => {
		isTouched.current = true;
		goal.current = undefined;
	};
	const latestCome = useLatest(come);
	const lift = (change: Partial<typeof finger.current>) => {
		Object.assign(finger.current, change);
		clearTimeout(rest.current);
		rest.current = setTimeout(() => latestCome.current(), REST);
	};
	const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
		if (isTouched.current) {
			onDrag?.();
			setHeld((known) => known ?? data);
		}
		isTouched.current = false;
		const to = Math.round(nativeEvent.contentOffset.x / cardWidth);
		const now = Math.max(0, Math.min(to, last));
		if (now !== inView.current.index) {
			inView.current.index = now;
			setIndex(now);
			setHeld((known) => known ?? data);
		}
		clearTimeout(rest.current);
		rest.current = setTimeout(() => latestCome.current(), REST);
	};

	const card: ViewStyle = useMemo(() => ({ width: cardWidth, ...snapping?.card }), [cardWidth]);
	const firstCard = useMemo(
		() => ({ ...card, width: cardWidth + headerWidth - margin }),
		[card, cardWidth, headerWidth, margin],
	);
	const offsets = useMemo(
		() => Array.from({ length: last + 1 }, (_, at) => at * cardWidth),
		[last, cardWidth],
	);
	return (
		<View>
			<ScrollView
				ref={scroller}
				horizontal
				showsHorizontalScrollIndicator={false}
				accessibilityLabel={accessibilityLabel}
				decelerationRate="fast"
				bounces={false}
				snapToOffsets={offsets}
				contentOffset={start}
				onContentSizeChange={Platform.OS === "android" ? stayOnceLaidOut : undefined}
				onTouchStart={() => {
					finger.current.touches = true;
					touch();
					setHeld((known) => known ?? data);
				}}
				onTouchEnd={() => lift({ touches: false })}
				onTouchCancel={() => lift({ touches: false })}
				onScrollBeginDrag={() => {
					finger.current.drags = true;
				}}
				onScrollEndDrag={() => lift({ drags: false })}
				{...wheel(touch)}
				onScroll={scroll}
				scrollEventThrottle={16}
				style={[snapping?.row, { scrollPaddingLeft: headerWidth } as ViewStyle]}
			>
				<View style={{ width: margin }} />
				{data.map((item, at) => (
					<Slot
						key={item.id}
						item={Math.abs(at - index) <= DRAWN ? item : undefined}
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
