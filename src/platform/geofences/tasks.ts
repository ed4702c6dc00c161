/** The phone starts the script's tasks by these names, also after an update: they must never change. */
export const GEOFENCE_TASK = "brisko-geofences";
export const CHECK_TASK = "brisko-geofence-checks";
