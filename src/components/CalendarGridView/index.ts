export * from './CalendarGridView';
