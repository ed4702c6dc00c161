import { Glimmer } from "../Glimmer";
import { GalleryPage, Sample } from "../galleryParts";
import { ActivityIndicator } from "./ActivityIndicator";

const Loading = () => (
	<GalleryPage>
		<Sample title="ActivityIndicator">
			<ActivityIndicator />
			<ActivityIndicator size="large" color="interactive" />
		</Sample>
		<Sample title="Glimmer">
			<Glimmer width="66%" />
			<Glimmer />
			<Glimmer size="small" width="50%" />
			<Glimmer shape="circle" size="largest" />
			<Glimmer shape="square" width={80} />
		</Sample>
	</GalleryPage>
);

export default { title: "Loading", Page: Loading };
