/*
 * Draws the date or time picker in a browser as a row of select lists. `wheelsOf` works out the
 * lists from the current draft, so they are computed anew after a choice. A choice goes through
 * `turn`, which keeps it as the new draft and reports it. The confirm button answers with the
 * draft.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState, type CSSProperties } from 'react';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import type { DatePickerProps } from './types';
import { wheelsOf } from './wheelsOf.web';

export type { DatePickerProps };

/**
 * Stands outside the component so that the ref stays the same function: React then calls it at
 * mounting and unmounting, not at every render.
 */
const bringIntoView = (element: Element | null) => void element?.scrollIntoView({ block: 'nearest' });

/** Shows lists where an iPhone has wheels. The browser's own date field would bring its own order and look. */
export function DatePicker(props: DatePickerProps) {
  const { value, minuteInterval = 1, label, onAnswer, onTurn, renderConfirm } = props;
  // Rounds down to a minute that the list offers: with an interval of 15, 10:37 loses 37 % 15 = 7
  // minutes and starts at 10:30. The state keeps this first result, so a later `value` does not
  // move the picker.
  const [start] = useState(() => dayjs(value).subtract(value.getMinutes() % minuteInterval, 'minute'));
  // Stays undefined until a list changes, which tells a real choice from the mere start.
  const [turned, setTurned] = useState<Dayjs>();
  const draft = turned ?? start;

  // Day.js has already fitted the day to the month here: 31 January turned to February becomes the
  // 28th or 29th.
  function turn(next: Dayjs) {
    setTurned(next);
    onTurn?.(next.toDate());
  }

  const lists = (
    <div ref={bringIntoView} role="group" aria-label={label} data-testid="dateTimePicker" style={card}>
      <div style={row}>
        {wheelsOf(draft, props).map(({ unit, name, options }, place) => (
          <label key={unit} style={caption}>
            {name}
            <select
              autoFocus={place === 0}
              value={draft.get(unit)}
              onChange={({ target }) => turn(draft.set(unit, Number(target.value)))}
              // Escape answers nothing, unless `onTurn` has already reported the choice: then it stays.
              onKeyDown={({ key }) => key === 'Escape' && onAnswer(onTurn && turned?.toDate())}
              style={list}
            >
              {options.map((option) => (
                <option key={option.value} value={option.value}>
                  {option.text}
                </option>
              ))}
            </select>
          </label>
        ))}
      </div>
      <div style={row}>{renderConfirm(() => onAnswer(draft.toDate()))}</div>
    </div>
  );
  return props.renderFrame?.(lists) ?? lists;
}

const card: CSSProperties = {
  display: 'grid',
  gap: SIZES.BASE * 0.75,
  padding: SIZES.BASE * 0.75,
  borderRadius: SIZES.CARD_ROUNDED,
  background: COLORS.WHITE,
};
const row: CSSProperties = { display: 'flex', justifyContent: 'center', gap: SIZES.BASE / 2 };
const caption: CSSProperties = {
  flex: 1,
  display: 'grid',
  // Leaves room for the ring around a list that holds the focus.
  gap: SIZES.BASE / 2,
  font: `${SIZES.H5}px ${Theme.FONT_FAMILY}`,
  color: COLORS.TEXT_PRIMARY,
  textTransform: 'capitalize',
};
const list: CSSProperties = {
  height: SIZES.INPUT_HEIGHT,
  paddingInline: SIZES.BASE / 4,
  border: 0,
  borderRadius: SIZES.INPUT_BORDER_RADIUS,
  background: COLORS.GREY_LIGHT,
  font: `${SIZES.INPUT_FONT_SIZE}px ${Theme.FONT_FAMILY}`,
  color: COLORS.TEXT_TERNARY,
};
