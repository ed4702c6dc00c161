import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { InputPressable } from "./InputPressable";

function Page() {
	const [pressCount, setPressCount] = useState(0);
	const countPress = () => setPressCount(pressCount + 1);
	return (
		<GalleryPage>
			<Sample title="Empty, and with a value">
				<InputPressable placeholder="Salesperson" onPress={countPress} />
				<InputPressable placeholder="Presses" value={String(pressCount)} onPress={countPress} />
				<InputPressable
					placeholder="Client"
					value="Mantenimiento de jardines Villanueva e Hijos"
					suffix={{ icon: "arrowDown", accessibilityLabel: "Choose", onPress: countPress }}
					onPress={countPress}
				/>
			</Sample>
			<Sample title="Without its label, focused, with a clear action">
				<InputPressable
					placeholder="Tip"
					value="$12.50"
					showMiniLabel={false}
					clearable="always"
					onClear={countPress}
				/>
				<InputPressable placeholder="Tip" value="$12.50" focused />
			</Sample>
			<Sample title="Invalid, disabled">
				<InputPressable placeholder="Client" invalid="Choose a client" />
				<InputPressable placeholder="Client" value="Dana Whitlock" disabled />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputPressable", Page };
