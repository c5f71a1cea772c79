import type { ReactElement, ReactNode } from 'react';
import { Card } from '#/ui/sales/Card';
import { FieldTitle } from './FieldTitle';

export interface FieldCardProps {
  title?: string;
  /** Marks the title with an asterisk. */
  must?: boolean;
  /** Stands at the right end of the title row. */
  extra?: ReactElement;
  children?: ReactNode;
}

/** A section of a form that asks for one thing. */
export const FieldCard = ({ title, must, extra, children }: FieldCardProps) => (
  <Card>
    {title && <Card.Header title={<FieldTitle text={title} must={must} />} extra={extra} />}
    <Card.Body style={!title && { paddingTop: 24 }}>{children}</Card.Body>
  </Card>
);
