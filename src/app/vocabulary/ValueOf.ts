export type ValueOf<Group> = Group[keyof Group];
