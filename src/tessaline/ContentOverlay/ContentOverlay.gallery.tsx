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
	const overlay = useRef<ContentOverlayHandle>(null);
	return (
		<>
			<Button label={label} type="secondary" onPress={() => overlay.current?.open()} />
			<ContentOverlay title={label} showDismiss {...props} ref={overlay}>
				<Content>{children}</Content>
			</ContentOverlay>
		</>
	);
}

/** Asks before it closes, in whatever way the user closes it. */
function Guarded() {
	const { showAlert } = useTessalineContext();
	const overlay = useRef<ContentOverlayHandle>(null);
	const [note, setNote] = useState("");
	const [closed, setClosed] = useState(0);
	const close = () => overlay.current?.close();
	const ask = () =>
		note
			? showAlert("Leave without saving?", "Your note will be lost.", [
					{ text: "Stay", style: "cancel" },
					{ text: "Leave", style: "destructive", onPress: close },
				])
			: close();
	return (
		<>
			<Button
				label={`Asks before it closes (closed ${closed})`}
				type="secondary"
				onPress={() => overlay.current?.open()}
			/>
			<ContentOverlay
				ref={overlay}
				title="Add a note"
				showDismiss
				adjustToContentHeight
				keyboardShouldPersistTaps
				onBeforeExit={ask}
				onClose={() => setClosed((count) => count + 1)}
			>
				<Content>
					<InputText placeholder="Note" value={note} onChangeText={setNote} />
					<Button label="Save" onPress={close} />
				</Content>
			</ContentOverlay>
		</>
	);
}

function WithSheet() {
	const sheet = useRef<BottomSheetHandle>(null);
	return (
		<Example label="With a sheet over it" adjustToContentHeight>
			<Text>{paragraph}</Text>
			<Button label="More" type="secondary" onPress={() => sheet.current?.open()} />
			<BottomSheet ref={sheet} showCancel>
				<BottomSheetOption text="Edit" icon="edit" onPress={() => sheet.current?.close()} />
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
			<Guarded />
			<Example label="Can't be dragged away" adjustToContentHeight isDraggable={false} />
			<Example label="Loading" adjustToContentHeight loading />
			<WithSheet />
		</Content>
	</ScrollView>
);

export default { title: "ContentOverlay", Page };
