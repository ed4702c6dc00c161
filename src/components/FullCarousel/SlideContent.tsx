import { createContext, type ReactNode, useContext, useRef, useState } from "react";
import { ScrollView } from "react-native";

const MissingHeightContext = createContext(0);

/** How much height the slide's picture must give up, so that all of the text below it is visible. */
export const useMissingHeight = () => useContext(MissingHeightContext);

/** Scrolls only if the content is too high although its picture has given up what it can. */
export function SlideContent({ children }: { children: ReactNode }) {
	const [missingHeight, setMissingHeight] = useState(0);
	const visibleHeight = useRef(0);
	const contentHeight = useRef(0);
	const updateMissingHeight = () => {
		const overflow = contentHeight.current - visibleHeight.current;
		if (visibleHeight.current === 0 || overflow <= 0) return;
		// The content was measured with a picture that has given up the earlier height already.
		setMissingHeight((earlierHeight) => earlierHeight + overflow);
	};
	return (
		<ScrollView
			contentContainerStyle={{ flexGrow: 1 }}
			alwaysBounceVertical={false}
			onLayout={({ nativeEvent }) => {
				visibleHeight.current = nativeEvent.layout.height;
				updateMissingHeight();
			}}
			onContentSizeChange={(_width, height) => {
				contentHeight.current = height;
				updateMissingHeight();
			}}
		>
			<MissingHeightContext value={missingHeight}>{children}</MissingHeightContext>
		</ScrollView>
	);
}
