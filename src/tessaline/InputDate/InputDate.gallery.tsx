import { useState } from "react";
import { TessalineContext, useTessalineContext } from "../context";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { InputDate } from "./InputDate";

function Page() {
	const context = useTessalineContext();
	const [value, setValue] = useState<Date | null | undefined>(new Date("2026-05-14T17:30:00Z"));
	return (
		<GalleryPage>
			<Sample title="A day in Auckland">
				<TessalineContext
					value={{ ...context, dateFormat: "MMM dd, yyyy", timeZone: "Pacific/Auckland" }}
				>
					<InputDate placeholder="Issued date" value={value} onChange={setValue} />
				</TessalineContext>
				<Text level="textSupporting">{`value: ${value?.toISOString() ?? String(value)}`}</Text>
			</Sample>
			<Sample title="Never after today, never empty">
				<InputDate
					placeholder="Payment date"
					name="paid"
					defaultValue="2026-05-14"
					clearable="never"
					maxDate={new Date()}
				/>
			</Sample>
			<Sample title="Empty, invalid, disabled">
				<InputDate />
				<InputDate placeholder="Due date" invalid="Choose a date" />
				<InputDate placeholder="Due date" value="2026-05-14" disabled />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputDate", Page };
