import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
import { Button } from "../Button";
import { Content } from "../Content";
import { useTessalineContext } from "../context";
import { InputText } from "../InputText";
import { Text } from "../Text";
import { ContentOverlay } from "./ContentOverlay";
import type { ContentOverlayHandle, ContentOverlayProps } from "./types";

const paragraph =
	"Clients get a text when you are on your way. They can answer it, and their answer arrives here.";

function Example({
	label,
	children = <Text>{paragraph}</Text>,
	...props
}: ContentOverlayProps & { label: string }) {
	const overlayRef = useRef<ContentOverlayHandle>(null);
	return (
		<>
			<Button label={label} type="secondary" onPress={() => overlayRef.current?.open()} />
			<ContentOverlay title={label} showDismiss {...props} ref={overlayRef}>
				<Content>{children}</Content>
			</ContentOverlay>
		</>
	);
}

/** Asks before it closes, in whatever way the user closes it. */
function OverlayWithQuestion() {
	const { showAlert } = useTessalineContext();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const [noteText, setNoteText] = useState("");
	const [closeCount, setCloseCount] = useState(0);
	const close = () => overlayRef.current?.close();
	const confirmClosing = () => {
		if (!noteText) return close();
		showAlert("Leave without saving?", "Your note will be lost.", [
			{ text: "Stay", style: "cancel" },
			{ text: "Leave", style: "destructive", onPress: close },
		]);
	};
	return (
		<>
			<Button
				label={`Asks before it closes (closed ${closeCount})`}
				type="secondary"
				onPress={() => overlayRef.current?.open()}
			/>
			<ContentOverlay
				ref={overlayRef}
				title="Add a note"
				showDismiss
				adjustToContentHeight
				keyboardShouldPersistTaps
				onBeforeExit={confirmClosing}
				onClose={() => setCloseCount((count) => count + 1)}
			>
				<Content>
					<InputText placeholder="Note" value={noteText} onChangeText={setNoteText} />
					<Button label="Save" onPress={close} />
				</Content>
			</ContentOverlay>
		</>
	);
}

function OverlayWithSheet() {
	const sheetRef = useRef<BottomSheetHandle>(null);
	return (
		<Example label="With a sheet over it" adjustToContentHeight>
			<Text>{paragraph}</Text>
			<Button label="More" type="secondary" onPress={() => sheetRef.current?.open()} />
			<BottomSheet ref={sheetRef} showCancel>
				<BottomSheetOption text="Edit" icon="edit" onPress={() => sheetRef.current?.close()} />
			</BottomSheet>
		</Example>
	);
}

const Page = () => (
	<ScrollView>
		<Content>
			<Example label="As tall as its content" adjustToContentHeight />
			<Example label="Most of the screen" />
			<Example label="Full screen" fullScreen modalBackgroundColor="background" />
			<Example label="Scrolling" scrollEnabled>
				{Array.from({ length: 20 }, (_, index) => (
					<Text key={index}>{paragraph}</Text>
				))}
			</Example>
			<Example
				label="A field at the lower end"
				adjustToContentHeight
				keyboardShouldPersistTaps
				scrollEnabled
			>
				<Text>{paragraph}</Text>
				<Text>{paragraph}</Text>
				<InputText placeholder="Amount" />
				<Button label="Save" />
			</Example>
			<Example label="Many fields" adjustToContentHeight keyboardShouldPersistTaps>
				{Array.from({ length: 14 }, (_, index) => (
					<InputText key={index} placeholder={`Field ${index + 1}`} />
				))}
			</Example>
			<OverlayWithQuestion />
			<Example label="Can't be dragged away" adjustToContentHeight isDraggable={false} />
			<Example label="Loading" adjustToContentHeight loading />
			<OverlayWithSheet />
		</Content>
	</ScrollView>
);

export default { title: "ContentOverlay", Page };
