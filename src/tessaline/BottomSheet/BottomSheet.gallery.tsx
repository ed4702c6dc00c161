import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { BottomSheet } from "./BottomSheet";
import { BottomSheetOption } from "./BottomSheetOption";
import type { BottomSheetHandle } from "./types";

function Page() {
	const actions = useRef<BottomSheetHandle>(null);
	const bare = useRef<BottomSheetHandle>(null);
	const long = useRef<BottomSheetHandle>(null);
	const [counts, setCounts] = useState({ opened: 0, closed: 0 });
	const [pressed, setPressed] = useState("nothing");
	const press = (text: string) => () => {
		setPressed(text);
		actions.current?.close();
		long.current?.close();
	};

	return (
		<ScrollView>
			<Content>
				<Text>
					Opened {counts.opened}, closed {counts.closed}, pressed: {pressed}
				</Text>
				<Button label="Heading and cancel" onPress={() => actions.current?.open()} />
				<Button label="Options only" type="secondary" onPress={() => bare.current?.open()} />
				<Button label="More than fits" type="secondary" onPress={() => long.current?.open()} />
			</Content>
			<BottomSheet
				ref={actions}
				heading="Visit for Dana Whitlock"
				showCancel
				onOpen={() => setCounts((now) => ({ ...now, opened: now.opened + 1 }))}
				onClose={() => setCounts((now) => ({ ...now, closed: now.closed + 1 }))}
			>
				<BottomSheetOption text="Get directions" icon="directions" onPress={press("directions")} />
				<BottomSheetOption text="SCHEDULE NEW VISIT" icon="visit" onPress={press("visit")} />
				<BottomSheetOption
					text="Text Mantenimiento de jardines Villanueva e Hijos"
					textTransform="none"
					icon="sms2"
					iconColor="interactive"
					onPress={press("text")}
				/>
				<BottomSheetOption text="Delete visit" icon="trash" destructive onPress={press("delete")} />
			</BottomSheet>
			<BottomSheet ref={bare}>
				<BottomSheetOption text="Newest first" onPress={() => bare.current?.close()} />
				<BottomSheetOption text="Oldest first" onPress={() => bare.current?.close()} />
			</BottomSheet>
			<BottomSheet ref={long} heading="Choose a day" showCancel>
				{Array.from({ length: 31 }, (_, day) => (
					<BottomSheetOption
						key={day}
						text={`March ${day + 1}`}
						onPress={press(`March ${day + 1}`)}
					/>
				))}
			</BottomSheet>
		</ScrollView>
	);
}

export default { title: "BottomSheet", Page };
