import { useTessalineContext } from "../context";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { dateFormatter } from "./dateFormatter";

const dateFormats = ["MM/dd/yyyy", "dd/MM/yyyy", "yyyy-MM-dd", "MMM dd, yyyy", "PP"];
const timeFormats = ["h:mm a", "HH.mm", "HH:mm", "HH'h'mm", "p"];
const zones = ["America/Boise", "UTC", "Asia/Kathmandu"];
const instant = new Date("2026-05-13T02:30:00Z");

function Dates() {
	const { locale } = useTessalineContext();
	return (
		<GalleryPage>
			{zones.map((timeZone) => (
				<Sample key={timeZone} title={`${instant.toISOString()} in ${timeZone}`}>
					{[...dateFormats, ...timeFormats].map((pattern) => (
						<Text key={pattern}>
							{`${pattern}: ${dateFormatter(instant, pattern, { locale, timeZone })}`}
						</Text>
					))}
				</Sample>
			))}
		</GalleryPage>
	);
}

export default { title: "Dates and times", order: 2, Page: Dates };
