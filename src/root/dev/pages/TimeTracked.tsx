import { TimeTrackedLoader } from "@/features/Home/components/TimeTracked";

/** Home's card of the week's hours, until Home shows it. */
const TimeTracked = () => <TimeTrackedLoader />;

export default TimeTracked;
