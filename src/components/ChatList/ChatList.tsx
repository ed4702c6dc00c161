import {
	type ReactElement,
	type Ref,
	useCallback,
	useImperativeHandle,
	useLayoutEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import { FlatList, StyleSheet, View, type ViewInstance } from "react-native";
import { Cell } from "./Cell";
import { useKeepScrollPosition } from "./useKeepScrollPosition";

export interface ChatListHandle {
	scrollToNewest(): void;
}

interface ChatListProps<Message> {
	ref?: Ref<ChatListHandle>;
	/** Oldest first. An unchanged message must be the same object, or its row is rerendered. */
	messages: readonly Message[];
	keyOf: (message: Message) => string;
	/** Must be stable while it renders the same. */
	renderMessage: (message: Message) => ReactElement;
	/** The key of the last message written here. It is scrolled to the top, so that its answer has the space below. */
	topMessageKey?: string;
	/** Called when the user scrolls near the oldest message. */
	onNearOldest?: () => void;
	/** Shown above the oldest message. */
	header?: ReactElement;
	/** Called with whether the newest message is scrolled out of view. */
	onScrolledAwayChange?: (isScrolledAway: boolean) => void;
	accessibilityLabel?: string;
}

interface MessageRowProps {
	minHeight?: number;
	onHeight?: (height: number) => void;
	children: ReactElement;
}

function MessageRow({ minHeight, onHeight, children }: MessageRowProps) {
	const contentRef = useRef<ViewInstance>(null);
	// Measured before the frame is painted, so that the content below doesn't jump.
	useLayoutEffect(() => onHeight?.(contentRef.current?.offsetHeight ?? 0));
	return (
		<View style={{ minHeight }}>
			<View
				ref={contentRef}
				collapsable={false}
				onLayout={onHeight && (({ nativeEvent }) => onHeight(nativeEvent.layout.height))}
			>
				{children}
			</View>
		</View>
	);
}

/** Keeps the position from the second newest message on, since the newest one grows while it is written. */
const keepFromSecondNewest = { minIndexForVisible: 1 };
/** If the newest message is visible, the list scrolls to the next one. */
const keepFromNewest = { minIndexForVisible: 0, autoscrollToTopThreshold: 40 };

/** Beyond this offset, the newest message counts as out of view. */
const AWAY_OFFSET_PX = 200;

/** A list of messages with the newest at the bottom. It opens there, and keeps its position when messages arrive. */
export function ChatList<Message>({
	ref,
	messages,
	keyOf,
	renderMessage,
	topMessageKey,
	onNearOldest,
	header,
	onScrolledAwayChange,
	accessibilityLabel,
}: ChatListProps<Message>) {
	const listRef = useRef<FlatList<Message>>(null);
	const [listHeight, setListHeight] = useState(0);
	const [topMessageHeight, setTopMessageHeight] = useState(0);
	const newestFirst = useMemo(() => [...messages].reverse(), [messages]);

	// The newest message gets the rest of the list's height, so that the top message can be scrolled to the top.
	const topMessageIndex = topMessageKey
		? newestFirst.slice(0, 2).findIndex((message) => keyOf(message) === topMessageKey)
		: -1;
	const newestMinHeight =
		topMessageIndex < 0 ? undefined : Math.max(0, listHeight - topMessageIndex * topMessageHeight);
	const renderItem = useCallback(
		({ item, index }: { item: Message; index: number }) => (
			<MessageRow
				minHeight={index === 0 ? newestMinHeight : undefined}
				onHeight={index <= 1 && keyOf(item) === topMessageKey ? setTopMessageHeight : undefined}
			>
				{renderMessage(item)}
			</MessageRow>
		),
		[renderMessage, keyOf, topMessageKey, newestMinHeight],
	);

	const scrollToNewest = useCallback(
		() => listRef.current?.scrollToOffset({ offset: 0, animated: false }),
		[],
	);
	useLayoutEffect(() => {
		if (topMessageKey) scrollToNewest();
	}, [topMessageKey, scrollToNewest]);
	useImperativeHandle(ref, () => ({ scrollToNewest }));
	const isScrolledAway = useRef(false);
	const reportScrolledAway = (offset: number) => {
		const isBeyondLimit = offset > AWAY_OFFSET_PX;
		if (isBeyondLimit === isScrolledAway.current) return;
		isScrolledAway.current = isBeyondLimit;
		onScrolledAwayChange?.(isBeyondLimit);
	};
	useKeepScrollPosition(listRef, topMessageKey === undefined);

	return (
		<FlatList
			ref={listRef}
			inverted
			style={styles.list}
			CellRendererComponent={Cell}
			data={newestFirst}
			keyExtractor={keyOf}
			renderItem={renderItem}
			maintainVisibleContentPosition={
				topMessageKey === undefined ? keepFromNewest : keepFromSecondNewest
			}
			ListFooterComponent={header}
			onEndReached={onNearOldest}
			onEndReachedThreshold={1}
			onScroll={
				onScrolledAwayChange &&
				(({ nativeEvent }) => reportScrolledAway(nativeEvent.contentOffset.y))
			}
			scrollEventThrottle={50}
			accessibilityLabel={accessibilityLabel}
			keyboardShouldPersistTaps="handled"
			keyboardDismissMode="interactive"
			onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
		/>
	);
}

const styles = StyleSheet.create({ list: { flex: 1 } });
