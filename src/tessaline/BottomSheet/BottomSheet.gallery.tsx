import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { BottomSheet } from "./BottomSheet";
import { BottomSheetOption } from "./BottomSheetOption";
import type { BottomSheetHandle } from "./types";

function Page() {
	const actionSheetRef = useRef<BottomSheetHandle>(null);
	const shortSheetRef = useRef<BottomSheetHandle>(null);
	const longSheetRef = useRef<BottomSheetHandle>(null);
	const [counts, setCounts] = useState({ opened: 0, closed: 0 });
	const [lastPressed, setLastPressed] = useState("nothing");
	const createPressHandler = (text: string) => () => {
		setLastPressed(text);
		actionSheetRef.current?.close();
		longSheetRef.current?.close();
	};

	return (
		<ScrollView>
			<Content>
				<Text>
					Opened {counts.opened}, closed {counts.closed}, pressed: {lastPressed}
				</Text>
				<Button label="Heading and cancel" onPress={() => actionSheetRef.current?.open()} />
				<Button
					label="Options only"
					type="secondary"
					onPress={() => shortSheetRef.current?.open()}
				/>
				<Button
					label="More than fits"
					type="secondary"
					onPress={() => longSheetRef.current?.open()}
				/>
			</Content>
			<BottomSheet
				ref={actionSheetRef}
				heading="Visit for Dana Whitlock"
				showCancel
				onOpen={() => setCounts((now) => ({ ...now, opened: now.opened + 1 }))}
				onClose={() => setCounts((now) => ({ ...now, closed: now.closed + 1 }))}
			>
				<BottomSheetOption
					text="Get directions"
					icon="directions"
					onPress={createPressHandler("directions")}
				/>
				<BottomSheetOption
					text="SCHEDULE NEW VISIT"
					icon="visit"
					onPress={createPressHandler("visit")}
				/>
				<BottomSheetOption
					text="Text Mantenimiento de jardines Villanueva e Hijos"
					textTransform="none"
					icon="sms2"
					iconColor="interactive"
					onPress={createPressHandler("text")}
				/>
				<BottomSheetOption
					text="Delete visit"
					icon="trash"
					destructive
					onPress={createPressHandler("delete")}
				/>
			</BottomSheet>
			<BottomSheet ref={shortSheetRef}>
				<BottomSheetOption text="Newest first" onPress={() => shortSheetRef.current?.close()} />
				<BottomSheetOption text="Oldest first" onPress={() => shortSheetRef.current?.close()} />
			</BottomSheet>
			<BottomSheet ref={longSheetRef} heading="Choose a day" showCancel>
				{Array.from({ length: 31 }, (_, day) => (
					<BottomSheetOption
						key={day}
						text={`March ${day + 1}`}
						onPress={createPressHandler(`March ${day + 1}`)}
					/>
				))}
			</BottomSheet>
		</ScrollView>
	);
}

export default { title: "BottomSheet", Page };
