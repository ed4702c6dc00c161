import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { InputPressable } from "./InputPressable";

function Page() {
	const [presses, setPresses] = useState(0);
	const press = () => setPresses(presses + 1);
	return (
		<GalleryPage>
			<Sample title="Empty, and with a value">
				<InputPressable placeholder="Salesperson" onPress={press} />
				<InputPressable placeholder="Presses" value={String(presses)} onPress={press} />
				<InputPressable
					placeholder="Client"
					value="Mantenimiento de jardines Villanueva e Hijos"
					suffix={{ icon: "arrowDown", accessibilityLabel: "Choose", onPress: press }}
					onPress={press}
				/>
			</Sample>
			<Sample title="Without its label, focused, with a clear action">
				<InputPressable
					placeholder="Tip"
					value="$12.50"
					showMiniLabel={false}
					clearable="always"
					onClear={press}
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
