import { HomeSchedule } from "./HomeSchedule";
import { useHomeScheduleData } from "./useHomeScheduleData";

/** Today's visits and assessments. Remounts for each day. */
export function HomeScheduleLoader() {
	const { day, ...data } = useHomeScheduleData();
	return <HomeSchedule key={day} {...data} />;
}
